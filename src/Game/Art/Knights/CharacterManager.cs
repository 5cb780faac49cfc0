/*
 * Assembles a knight's figure from a body and the hair, face, glasses and wing hung on its rig,
 * and stores each part on the knight. The Set methods make the new part first and destroy the old
 * one after that, so a failed load leaves the figure as it was. Names come from a shown costume or
 * an equipment code, and Load turns them into scene objects. From Wake until Destroyed the manager
 * listens to KnightPlayer.LookChanged, and Follow rebuilds the part whose slot changed.
 */
namespace Drumroad.Game.Art.Knights;

/// <summary>Builds the knights' figures from what they wear, and follows when they change. The knight keeps its parts; they go with their scene.</summary>
public sealed partial class CharacterManager : Component
{
    private const float headScale = 1, MaleHands = 0.8f, FemaleHands = 0.7f;
    private const float WingPace = 0.5f;
    /// <summary>
    /// These are the values callers pass as part to SetCharacterFromDetail; they are not slot
    /// types, which Follow handles.
    /// </summary>
    private const int HairPart = 1, BodyPart = 2, GlassPart = 3, WingPart = 4;
    /// <summary>In place of a code: whatever the knight wears.</summary>
    private const int Worn = -1;
    private static readonly Vector3 onHead = new(0, 0, -0.1f);

    /// <summary>
    /// Set by Wake. Instance makes a new manager when this one is dead or belongs to another world
    /// than the current one.
    /// </summary>
    private static CharacterManager? instance;

    private RenderKnightImage portraits = null!;

    /// <summary>A knight has a new body, which so far is only a figure.</summary>
    public static event Action<SceneObject>? BodyMade;

    /// <summary>That of the present scene, made when first asked for.</summary>
    public static CharacterManager Instance =>
        instance.IsAlive() && instance.World == Engine.Scenes.World.Current ? instance : new SceneObject("CharacterManager").Add<CharacterManager>();

    /// <summary>Off where the scene gives a new body its part to play, and so changes bodies itself.</summary>
    public bool ChangesBodies { get; set; } = true;

    /// <summary>Builds one part for a piece of equipment, or with a negative part the whole figure as it is dressed.</summary>
    public void SetCharacterFromDetail(int part, int code, KnightPlayer? knight)
    {
        if (knight is null) return;
        switch (part)
        {
            // The code passed in is ignored here, as each part takes its own from the knight. The
            // body comes first, so that the parts made after it can be hung on it straight away.
            case < 0:
                SetBody(knight, knight.GetBodyCode());
                SetHair(knight, knight.GetHairCode());
                SetGlass(knight, knight.GetEtcCode());
                SetFace(knight);
                SetWing(knight, knight.GetWingCode());
                LoadPortrait(knight);
                break;
            case HairPart: SetHair(knight, code); break;
            case BodyPart: SetBody(knight, code); break;
            case GlassPart: SetGlass(knight, code); break;
            case WingPart: SetWing(knight, code); break;
        }
    }

    /// <summary>For who is seen without a figure.</summary>
    public void LoadPortrait(KnightPlayer knight) => portraits.Load(knight);

    /// <summary>
    /// Swaps the body and moves what hung on the old one across. It returns false, with nothing
    /// changed, if neither the wanted body nor the knight's default one can be made.
    /// </summary>
    public bool SetBody(KnightPlayer knight, int code)
    {
        if (MakeBody(knight, code) is not { } body) return false;
        // Any of these may be null; the hanging methods pass over those.
        SceneObject?[] worn = [knight.face, knight.hair, knight.glass];
        var wing = knight.wing;
        // What it wears outlives the old body.
        foreach (var part in worn) part?.SetParent(null);
        wing?.SetParent(null);
        knight.body?.Destroy();

        // Listeners run before the knight holds the new body: during the call knight.body is still
        // the old, destroyed one, so they must use the figure handed to them.
        BodyMade?.Invoke(body);
        knight.body = body;
        foreach (var part in worn) FindDummyHair(part, body);
        FindDummyWing(wing, body);
        return true;
    }

    /// <summary>A code without a piece changes nothing.</summary>
    public bool SetHair(KnightPlayer knight, int code)
    {
        // Null means that the code has no piece; a piece whose model is missing has already been
        // replaced by the default hair.
        if (MakeHair(knight, code) is not { } hair) return false;
        knight.hair?.Destroy();
        knight.hair = hair;
        FindDummyHair(hair, knight.body);
        return true;
    }

    /// <summary>A code without a piece takes the glasses off.</summary>
    public bool SetGlass(KnightPlayer knight, int code)
    {
        var name = GlassName(knight, code);
        var glass = Load("CharacterGlass/", name);
        // No name means no glasses and goes on to remove them. A name whose model cannot be made
        // is a failure and keeps the present pair.
        if (name is not null && glass is null) return false;
        knight.glass?.Destroy();
        knight.glass = glass;
        FindDummyHair(glass, knight.body);
        return true;
    }

    public bool SetFace(KnightPlayer knight)
    {
        if (MakeFace(knight) is not { } face) return false;
        knight.face?.Destroy();
        knight.face = face;
        FindDummyHair(face, knight.body);
        return true;
    }

    /// <summary>Code 0 takes the wing off.</summary>
    public bool SetWing(KnightPlayer knight, int code)
    {
        // Codes below 1 give null without a lookup and so clear the wing, while a positive code
        // without a model returns false and keeps the old one.
        var wing = code < 1 ? null : Load("CharacterWing/", NameOf(null, code));
        if (code > 0 && wing is null) return false;
        knight.wing?.Destroy();
        knight.wing = wing;
        // Halves the speed of the flapping; a wing without this clip is left as it is.
        if (wing?.GetComponent<ClipPlayer>()?["wing"] is { } flap) flap.Speed = WingPace;
        FindDummyWing(wing, knight.body);
        return true;
    }

    /// <summary>Makes the models of knights and of their pets on worker threads, so that their figures stand at once.</summary>
    public static Task Prepare(IReadOnlyCollection<KnightPlayer> knights) => Task.WhenAll(
        KnightModels.Prepare(knights.SelectMany(ModelsOf)),
        Pets.Pets.Prepare(knights.Select(knight => knight.GetMyPet() is { } pet ? knight.ShownPet(pet.assetEquip)._resName : "")));

    /// <summary>A second figure of a knight, dressed as it is, for a picture of it.</summary>
    public static SceneObject? MakeFigure(KnightPlayer knight)
    {
        // Nothing is stored on the knight and BodyMade is not raised, so the figure belongs to the
        // caller. It has neither wing nor weapons.
        if (MakeBody(knight, Worn) is not { } body) return null;
        FindDummyHair(MakeHair(knight, Worn), body);
        FindDummyHair(MakeFace(knight), body);
        FindDummyHair(Load("CharacterGlass/", GlassName(knight, Worn)), body);
        return body;
    }

    /// <summary>
    /// Hangs hair, face or glasses on the head. Position and scale are set anew each time, so a
    /// part moved from an old body sits like a fresh one. Does nothing if the part or the body is
    /// null, which lets callers pass on failed loads unchecked.
    /// </summary>
    public static void FindDummyHair(SceneObject? part, SceneObject? body)
    {
        if (part is null || body is null) return;
        part.SetParent(GetTransformHair(body), keepWorldPose: false);
        part.LocalPosition = onHead;
        part.LocalScale = new(headScale);
    }

    /// <summary>
    /// The same for the wing, which hangs on the chest and needs a turn of its own to fit that
    /// bone.
    /// </summary>
    public static void FindDummyWing(SceneObject? part, SceneObject? body)
    {
        if (part is null || body is null) return;
        part.SetParent(body.Find(KnightRig.Chest), keepWorldPose: false);
        part.LocalEuler = new(-90, 90, 0);
    }

    public static SceneObject? GetTransformHair(SceneObject body) => body.Find(KnightRig.HeadDummy);
    public static SceneObject? GetTransformSpine(SceneObject body) => body.Find(KnightRig.SpineDummy);
    public static SceneObject? GetTransformHandL(SceneObject body) => body.Find(KnightRig.GripL);
    public static SceneObject? GetTransformHandR(SceneObject body) => body.Find(KnightRig.GripR);

    /// <summary>
    /// The newest manager becomes the shared one. The portrait maker has to be there before
    /// LoadPortrait is called.
    /// </summary>
    protected override void Wake()
    {
        instance = this;
        portraits = Object.GetOrAdd<RenderKnightImage>();
        KnightPlayer.LookChanged += Follow;
    }

    /// <summary>
    /// The event is static and would otherwise keep calling a manager whose scene is gone.
    /// </summary>
    protected override void Destroyed() => KnightPlayer.LookChanged -= Follow;

    private void Follow(KnightPlayer knight, int slotType)
    {
        // A knight without a figure has nothing to rebuild; its parts are made from its current
        // dress when a figure is first built.
        if (knight.body is null) return;
        switch (slotType)
        {
            case defEquipSlotType.Costume1: SetHair(knight, Worn); break;
            // With ChangesBodies off a new costume leaves the body alone, and the scene has to
            // call SetBody itself.
            case defEquipSlotType.Costume2 when ChangesBodies: SetBody(knight, Worn); break;
            case defEquipSlotType.Costume3: SetGlass(knight, Worn); break;
            case defEquipSlotType.Wing: SetWing(knight, knight.GetWingCode()); break;
        }
    }

    /// <summary>
    /// Lists the models a full figure and its weapons need. The names must be put together just as
    /// the Make methods, SetWing and CreatWeapon do it, or other models are prepared than are later
    /// asked for. A missing name leaves the bare folder in the list.
    /// </summary>
    private static IEnumerable<string> ModelsOf(KnightPlayer knight)
    {
        int grade = knight.GetWeaponGrade();
        return
        [
            "CharacterBody/" + BodyName(knight, Worn), "CharacterHead/" + HairName(knight, Worn), "CharacterFace/face_" + knight.GetJobName(),
            "CharacterGlass/" + GlassName(knight, Worn), "CharacterWing/" + NameOf(null, knight.GetWingCode()),
            $"Weapon/wp_{knight.assetData._weaponName_R}{grade}", $"Weapon/wp_{knight.assetData._weaponName_L}{grade}",
        ];
    }

    private static SceneObject? MakeBody(KnightPlayer knight, int code)
    {
        // Tries the wanted body, then the knight's default one; null comes back when both fail.
        var body = Load("CharacterBody/", BodyName(knight, code)) ?? Load("CharacterBody/", NameOf(null, knight.GetDefBodyCode(1)));
        if (body is null) return null;
        body.SetLayer(Layers.Knight);
        body.Add<Animator>();
        float hands = knight.assetData._sex == defKnightSexType.Female ? FemaleHands : MaleHands;
        // Both hands get the same scale on all axes: 0.7 for a female knight, 0.8 otherwise.
        body.Part(KnightRig.HandL).LocalScale = body.Part(KnightRig.HandR).LocalScale = new(hands);
        return body;
    }

    /// <summary>
    /// Without a name there is no hair at all; the default stands in just for a named model that
    /// cannot be made.
    /// </summary>
    private static SceneObject? MakeHair(KnightPlayer knight, int code) =>
        HairName(knight, code) is { } name
            ? Load("CharacterHead/", name) ?? Load("CharacterHead/", NameOf(null, knight.GetDefHairCode(1)))
            : null;

    /// <summary>
    /// A job without a face of its own wears the Knight's.
    /// </summary>
    private static SceneObject? MakeFace(KnightPlayer knight) => Load("CharacterFace/face_", knight.GetJobName()) ?? Load("CharacterFace/face_", "Knight");

    /// <summary>
    /// Never null: a shown costume comes first, then the piece for the code, then the common body
    /// of the knight's sex. A negative code stands for the one the knight wears.
    /// </summary>
    private static string BodyName(KnightPlayer knight, int code) =>
        NameOf(Costume(knight.equipCode2, knight.assetCostume2), code < 0 ? knight.GetBodyCode() : code)
            ?? (knight.assetData._sex == defKnightSexType.Male ? "body_CommonMale" : "body_CommonFemale");

    private static string? HairName(KnightPlayer knight, int code) =>
        NameOf(Costume(knight.equipCode1, knight.assetCostume1), code < 0 ? knight.GetHairCode() : code);

    private static string? GlassName(KnightPlayer knight, int code) =>
        NameOf(Costume(knight.equipCode3, knight.assetCostume3), code < 0 ? knight.GetEtcCode() : code);

    private static SceneObject? Load(string folder, string? name) => name is null ? null : Templates.Create(folder + name);
    /// <summary>
    /// A costume counts while its equip code is above 0; otherwise its row is ignored even if it is
    /// set.
    /// </summary>
    private static AssetEquipData? Costume(int shownCode, AssetEquipData? row) => shownCode > 0 ? row : null;
    /// <summary>
    /// A costume wins over the code, even one the caller passed explicitly. Null if there is no
    /// costume and the list has no such code.
    /// </summary>
    private static string? NameOf(AssetEquipData? costume, int code) => (costume ?? AssetManager.Instance.EquipList.FindCode(code))?._resName;
}
