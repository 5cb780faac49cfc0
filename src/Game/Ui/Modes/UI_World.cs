/*
 * Lets the player leaf through two worlds and enter one of them. OnStartUI begins at the world now
 * in play; the arrows call Slide, which moves worldIndex on and has Draw show that world's picture
 * and texts. Leafing changes nothing but worldIndex and the view; the world in play changes when
 * EnterWorld hands the number to StageManager. Wake and Draw find their parts by path, so the
 * names given in Build must change together with those paths.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>Chooses between the worlds. However it closes, it leads back to the road.</summary>
public sealed class UI_World : Component
{
    private const int Worlds = 2;
    /// <summary>
    /// Beyond is wider than the 724 of the clipping panel in Build, so a map that starts there is
    /// still wholly out of sight.
    /// </summary>
    private const float Beyond = 760, SlideSeconds = .2f;

    /// <summary>The chapter whose picture stands for each world.</summary>
    private static readonly int[] postcards = [2, 41];

    private SceneObject map = null!;
    private int worldIndex = 1;

    protected override void Wake()
    {
        map = Object.Part("window/view/map");
        Object.Part<Button>("window/bt_next").OnClick(() => Slide(1));
        Object.Part<Button>("window/bt_prev").OnClick(() => Slide(-1));
        Object.Part<Button>("window/bt_enter").OnClick(EnterWorld);
    }

    public void OnStartUI()
    {
        worldIndex = StageManager.Instance.GetWorld();
        // A slide may have been cut short when the screen last closed; without these two lines the
        // map could open off centre or go on moving.
        map.GetComponent<TweenPosition>()?.Stop();
        map.LocalPosition = default;
        Draw();
        UI_Control.Instance.GetUIObj(eGUISetID.GameMode_Explore)?.GetComponent<UIStage_Explore>()!.Reload();
    }

    public void OnCloseUI() => UI_Control.Instance.StartUI(eGUISetID.GameMode_Explore);

    public void EnterWorld()
    {
        // World 1 is open to everyone. A later world needs the last chapter of the one before it,
        // so world 2 asks for ChaptersOf(1).Last.
        if (worldIndex > 1 && ScoreManager.Instance.GetHighChapterComplete() < StageManager.ChaptersOf(worldIndex - 1).Last)
        {
            Dialogs.SimpleError_Direct(Localization.Get("World Join Guide", Localization.Get("World Map1")));
            return;
        }
        StageManager.Instance.SetWorld(worldIndex);
        UI_Control.Instance.CloseUI(eGUISetID.World);
    }

    /// <summary>The other world comes in from the side that was asked for.</summary>
    private void Slide(int way)
    {
        // Worlds count from 1, the remainder from 0. Adding Worlds keeps the sum from going below
        // zero, where % would give a negative result: from 1 back is (0 - 1 + 2) % 2 + 1 = 2, from
        // 2 on is (1 + 1 + 2) % 2 + 1 = 1.
        worldIndex = (worldIndex - 1 + way + Worlds) % Worlds + 1;
        Draw();
        map.LocalPosition = new(way * Beyond, 0, 0);
        map.MoveTo(Vector3.Zero, SlideSeconds, Ease.Out);
    }

    private void Draw()
    {
        map.Part<RoadView>("view").Show(postcards[worldIndex - 1]);
        map.Part<Label>("info/txt_mapInfo").Text = Localization.Get($"World Map Info{worldIndex}");
        Object.Part<Label>("window/txt_title/text").Text = Localization.Get($"World Map{worldIndex}");
    }

    [Template("UI/set_world")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_world");
        var window = screen.Window("window", "", 780, 980, 0, -60);
        window.Ribbon("txt_title", "", 0, 484, 440);
        var view = window.Node("view", 0, 90);
        view.Add(new Panel { Clips = true, ClipSize = new(724, 680) });
        var map = view.Node("map");
        map.Image("bg", "card_dark", 0, 24, 724, 632);
        RoadView.Build(map.Node("view", 0, 24), 710);
        var info = map.Card("info", 0, -272, 690, 124);
        info.Text("txt_mapInfo", "", 0, 0, 610, 28, lines: 3);
        window.RoundButton("bt_prev", "arrow_right", -300, -366, Tone.Violet, 92).Object.Part("icon").LocalScale = new(-1, 1, 1);
        window.RoundButton("bt_next", "arrow_right", 300, -366, Tone.Violet, 92);
        window.Button("bt_enter", "world_enter", 0, -366, 380, 116);
        screen.Add<UI_World>();
        return screen;
    }
}
