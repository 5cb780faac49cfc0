using Drumroad.Game.Ui.Equipment;

namespace Drumroad.Game.Ui.Knight;

/// <summary>One thing that a knight is good at, and what another piece would change about it.</summary>
public sealed record AbilityLine(string Text, string Change)
{
    private const float LeastChange = 0.1f;
    // Readable on the dark panel
    private const string Value = "7df4ff", Better = "96ff85", Worse = "ff9c8c", Special = "ffa8f4";

    /// <summary>All abilities of a knight, each once: first the outfit's bonus, then what would change.</summary>
    /// <param name="candidate">A piece to compare with what the knight wears in its place.</param>
    public static List<AbilityLine> Of(KnightPlayer knight, TaEquipItemData? candidate)
    {
        var lines = new List<AbilityLine>();
        var named = new HashSet<string>();
        var worn = candidate is null ? null : knight.myEquip.GetItemSlot(candidate.GetEquipSlotType());
        foreach (var row in RowsOf(knight))
        {
            if (!named.Add(row._name)) continue;
            float value = knight.GetAbilityValue(row._type);
            float change = (candidate?.GetAbilityValue(row._type) ?? 0) - (worn?.GetAbilityValue(row._type) ?? 0);
            lines.Add(new(Present(row, value, change), Difference(change)));
        }
        // What is new to the knight is its own difference.
        var gained = (candidate?.abilityList ?? []).Where(row => named.Add(row._name))
            .Select(row => Painted(Better, Localization.Get(row._name, GearText.Number(candidate!.GetAbilityValue(row._type)))));
        AbilityLine[] outfit = knight.myEquip.SetBonus is { } bonus
            ? [Painted(Special, Localization.Get("knight_outfitBonus", Localization.Get(bonus._name, GearText.Number(bonus._value))))]
            : [];
        return [.. outfit, .. gained, .. lines.Where(line => line.Change != ""), .. lines.Where(line => line.Change == "")];
    }

    private static AbilityLine Painted(string colour, string text) => new($"[c][{colour}]{text}[-][/c]", "");

    private static IEnumerable<AssetAbilityData> RowsOf(KnightPlayer knight)
    {
        AssetEquipData?[] looks = [knight.assetCostume1, knight.assetCostume2, knight.assetCostume3, knight.assetCostume4];
        var ofLooks = looks.Select(look => AssetManager.Instance.AbilityList.FindCode(look?._abilExCode1 ?? 0));
        return knight.GetAbilityAssetList().Concat(ofLooks.OfType<AssetAbilityData>());
    }

    private static string Present(AssetAbilityData row, float value, float change)
    {
        if (value + change <= 0) return $"[c][{Worse}]{Localization.Get(row._name, GearText.Number(value))}[-][/c]";
        bool isFull = row._max > 0 && value >= row._max;
        string mark = isFull ? $" [c][{Special}][{Localization.Get("Max")}][-][/c]" : "";
        return Localization.Get(row._name, $"[c][{Value}]{GearText.Number(isFull ? row._max : value)}[-][/c]") + mark;
    }

    private static string Difference(float change) => change switch
    {
        > LeastChange => $"[c][{Better}]+{GearText.Number(change)}[-][/c]",
        < -LeastChange => $"[c][{Worse}]–{GearText.Number(-change)}[-][/c]",
        _ => "",
    };
}
