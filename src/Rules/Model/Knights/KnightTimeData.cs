namespace Drumroad.Rules.Model.Knights;

public enum eKnightTimeType { None = 0, Buff = 1 }

/// <summary>Something that acts on a knight until a time of the game clock.</summary>
public sealed class KnightTimeData
{
    public long id;
    public eKnightTimeType type;
    public long knightId;
    public long applyTime;
    public long param1, param2;
}
