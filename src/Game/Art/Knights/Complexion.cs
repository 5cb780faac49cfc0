namespace Drumroad.Game.Art.Knights;

/// <summary>Skin colours: a job's face and its bodies wear the same.</summary>
internal static class Complexion
{
    public const int Usual = Paint.Parchment, Fair = 0xffe4d2, Rosy = 0xffe2d0, Tanned = 0xf2b88e, Weathered = 0xf0b78c;
}
