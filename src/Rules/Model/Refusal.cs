using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model;

/// <summary>A rule's no, told to the player: <c>return isEnough || Refusal.Because("errorMsg_017");</c></summary>
public static class Refusal
{
    /// <summary>Always false.</summary>
    public static bool Because(string key, params object[] values)
    {
        if (values.Length == 0) Signals.Refuse(key);
        else Signals.RefuseInWords(Localization.Get(key, values));
        return false;
    }
}
