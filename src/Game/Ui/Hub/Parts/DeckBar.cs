/*
 * Fills the team's slots from the knights at home or from a numbered deck, and stores the present
 * team as a deck. Build must have run on the panel before the constructor, which finds the buttons
 * by the names given there. AutoDeck and LoadDeck both pass knights through Enlist, which changes
 * the hub slot by slot, and save the selection once at the end. LoadDeck leaves its deck number in
 * curDeck, which SaveDeck then writes to.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The buttons that fill the team at once: with the first knights, or with a stored deck.</summary>
internal sealed class DeckBar
{
    private readonly UI_House hub;
    private readonly SceneObject set_deck;
    /// <summary>
    /// Stays 0 until a deck button is pressed, while the buttons carry 1 to TeamDecks.Count.
    /// </summary>
    private int curDeck;

    public DeckBar(UI_House hub, SceneObject panel)
    {
        (this.hub, set_deck) = (hub, panel);
        panel.Part<Button>("bt_autoDeck").OnClick(AutoDeck);
        panel.Part<Button>("bt_save").OnClick(SaveDeck);
        for (int i = 1; i <= TeamDecks.Count; i++) panel.Part<Button>($"deck{i}").OnClick(LoadDeck);
    }

    public void Show(bool on) => set_deck.SetActive(on);

    public static void Build(SceneObject panel)
    {
        const float first = -266, span = 68, height = 76;
        Worded("bt_autoDeck", "hub_autoDeck", first - 82, Tone.Orange);
        for (int i = 1; i <= TeamDecks.Count; i++)
        {
            // Deck 1 stands at -266, deck 2 at -198, and so on; the two worded buttons sit 82
            // beyond the first and the last.
            var deck = panel.Image("deck" + i, Looks.Button(Tone.Blue), first + (i - 1) * span, 0, 66, height).Object;
            deck.Text("text", "hub_deck", 0, 17, 54, 18, Ink.On(Tone.Blue));
            deck.Text("num", i.ToString(), 0, -7, 50, 28, Ink.On(Tone.Blue));
            deck.Add(new Button { Index = i });
        }
        Worded("bt_save", "hub_saveDeck", first + (TeamDecks.Count - 1) * span + 82, Tone.Green);
        panel.Image("select", "select", 0, 0, 76, height + 8).Object.SetActive(false);

        void Worded(string name, string text, float x, Tone tone)
        {
            var label = panel.Button(name, text, x, 0, 92, height, tone).Object.Part<Label>("text");
            (label.Size, label.Width) = (25, 80);
        }
    }

    /// <summary>The strongest who are in town, into the team.</summary>
    public void AutoDeck()
    {
        int slot = 0;
        // ToArray settles the choice before Enlist starts to change the team. With fewer knights
        // than TeamSize, the later slots are not refilled.
        foreach (var knight in KnightManager.Instance.AtHome.Take(KnightManager.TeamSize).ToArray()) Enlist(slot++, knight);
        KnightManager.Instance.SaveSelectKnightList();
    }

    private void LoadDeck(Button button)
    {
        curDeck = (int)button.Index;
        var mark = set_deck.Part("select").SetActive(true);
        mark.LocalPosition = button.Object.LocalPosition;
        // A slot for which the deck yields no knight is skipped, not emptied.
        for (int slot = 0; slot < KnightManager.TeamSize; slot++)
            if (TeamDecks.KnightOf(curDeck, slot) is { } knight) Enlist(slot, knight);
        KnightManager.Instance.SaveSelectKnightList();
    }

    /// <summary>Stores the team under the deck chosen last.</summary>
    private void SaveDeck()
    {
        if (TeamDecks.Store(curDeck)) Dialogs.SimpleError_Direct(Localization.Get("hub_deckSaved", curDeck));
    }

    private void Enlist(int slot, KnightPlayer knight)
    {
        // A knight already in this slot stays; otherwise the slot is cleared before the new one is
        // added.
        if (KnightManager.Instance.GetGameTeamPlayer(slot) == knight) return;
        hub.BattleReady_Remove(slot, false);
        hub.BattleReady_Add(knight, slot, false);
    }
}
