using Drumroad.Game.App;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Clan;

/// <summary>Runs the clan hall: the player's main knight walks through it, and the other members' knights stand at its spots.</summary>
public sealed class Cha_Control_Clan : StripControl
{
    private const int Spots = 12;
    /// <summary>Who walks past it is on the way to the town.</summary>
    private const float ExitX = 49;

    /// <summary>The spots that nobody has been dealt yet.</summary>
    private readonly List<int> actionList = [.. Enumerable.Range(0, Spots)];
    private bool exit;

    internal override Camera_Main_Clan view => field ??= World.FindComponent<Camera_Main_Clan>()!;
    internal override IClanHub? hub => field ??= World.FindTag<IClanHub>("ui");

    protected override void Start()
    {
        base.Start();
        if (nightTime) hub?.SetNight();
    }

    protected override void Update()
    {
        base.Update();
        if (exit || Walker.mainChaPos.X <= ExitX) return;
        exit = true;
        GameManager.Instance.MoveScene("House");
    }

    /// <summary>Only the main knight comes along, even from an expedition.</summary>
    public override void LoadAllKnights()
    {
        if (KnightManager.Instance.GetMainKnight() is not { } main) return;
        KnightManager.Instance.selectPlayer = main;
        LoadKnight(WholeFigure, main, true, false, default, 0);
        LoadPet(main);
    }

    /// <summary>Lets the knights of the other members in.</summary>
    public void LoadAllKnightsFinish(IEnumerable<KnightPlayer> players)
    {
        foreach (var knight in players.Where(k => k.userID != UserManager.Instance.UserId))
        {
            LoadKnight(WholeFigure, knight, false, true, default, 0);
            hub?.SetNameCard(knight);
            LoadPet(knight);
        }
    }

    public override void LoadKnight(int type, KnightPlayer knight, bool isMain, bool aiOn, Vector3 pos, int bodyCode)
    {
        if (BuildBody(type, knight, pos, bodyCode) is not { } body || knight.id == TaEquipItemData.DisplayId) return;
        var ai = body.Add<Cha_AI_Clan>();
        ai.SetKnightPlayer(knight, nightTime);
        if (isMain) MakeMain(knight, ai);
        ai.SetAIOn(aiOn);
    }

    /// <summary>Deals a spot that nobody has; when all are gone, one that does not exist.</summary>
    public int RandomActionState()
    {
        if (actionList.Count == 0) return Spots;
        int spot = actionList[Chance.Range(0, actionList.Count)];
        actionList.Remove(spot);
        return spot;
    }

    internal override void Tap(SceneObject hit)
    {
        if (hit.Layer == Layers.EventObject) Sweeper.Visit(hit);
        else if (hit == Walker.Body) view.SetPosY_Direct(0);
    }
}
