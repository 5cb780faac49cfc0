namespace Drumroad.Engine.Graphics.Flat;

/// <summary>The kinds of writing that have fonts of their own. Japanese and both kinds of Chinese share characters, but not their shapes.</summary>
public enum Writing
{
    /// <summary>Latin, Cyrillic and Greek: the game brings these letters itself.</summary>
    Western,
    Japanese, SimplifiedChinese, TraditionalChinese, Korean, Thai,
}
