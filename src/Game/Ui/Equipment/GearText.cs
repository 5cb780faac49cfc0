namespace Drumroad.Game.Ui.Equipment;

/// <summary>What is said of a piece of equipment, in colours that read well on cream.</summary>
public static class GearText
{
    private const string Blue = "1f62c9", Green = "2a8a45", Red = "d8402f", Tan = "8a6450", Faded = "a68e79", Violet = "7b4bb5";

    /// <summary>Grouped, with one decimal at most.</summary>
    public static string Number(float value) => Math.Round((double)value, 1, MidpointRounding.ToEven).Fraction();

    public static string Ability(AssetAbilityData ability, float value) => Localization.Get(ability._name, Paint(Blue, Number(value)));

    /// <summary>What a piece can do, but does not as a mere look.</summary>
    public static string Asleep(AssetAbilityData ability, float value) => Paint(Faded, Localization.Get(ability._name, Number(value)));

    /// <summary>An ability that the worn piece lacks.</summary>
    public static string Gained(AssetAbilityData ability, float value) => Paint(Green, Localization.Get(ability._name, Number(value)));

    /// <summary>An ability that would be lost: its plus becomes a minus, and where it has none, words say so.</summary>
    public static string Lost(AssetAbilityData ability, float value)
    {
        string amount = Number(value), had = Localization.Get(ability._name, amount);
        return Paint(Red, had.Contains("+" + amount) ? had.Replace("+" + amount, "–" + amount) : Localization.Get("gear_lost", had));
    }

    /// <summary>A difference in brackets; nothing where there is none to speak of.</summary>
    public static string Change(float difference) =>
        difference >= .05f ? Paint(Green, $"  (+{Number(difference)})") : difference <= -.05f ? Paint(Red, $"  (–{Number(-difference)})") : "";

    /// <summary>What a piece does as a mere look; empty for most.</summary>
    public static string Costume(AssetEquipData row) =>
        row._abilExCode1 > 0 && AssetManager.Instance.AbilityList.FindCode(row._abilExCode1) is { } ability
            ? Paint(Violet, Localization.Get("Change Costume", Localization.Get(ability._name, Number(ability._value))))
            : "";

    /// <summary>Who may wear it; empty for everybody.</summary>
    public static string Owner(AssetEquipData row) =>
        row._jobType >= 1 ? Localization.Get("errorMsg_011", Localization.Get($"knight_name_{row._jobType}"))
        : row._sexType == -1 ? ""
        : Localization.Get("errorMsg_011", Localization.Get($"Sex{row._sexType}"));

    public static string Owner(AssetEquipData row, bool fits) => Owner(row) is { Length: > 0 } owner ? Paint(fits ? Blue : Red, owner) : "";

    /// <summary>The other piece of the outfit, green when the player has it; empty for pieces without one.</summary>
    public static string Outfit(AssetEquipData row)
    {
        if (row._type is not (defEquipSlotType.Costume1 or defEquipSlotType.Costume2) || InvenManager.FindAnotherSet(row) is not { } partner) return "";
        bool isOwned = InvenManager.Instance.ExistItemIndex(partner._type, partner._index);
        return Paint(isOwned ? Green : Tan, Localization.Get("setAbility", Localization.Get("equipName_" + partner._resName)));
    }

    private static string Paint(string colour, string text) => $"[{colour}]{text}[-]";
}
