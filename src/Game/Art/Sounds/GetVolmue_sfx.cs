namespace Drumroad.Game.Art.Sounds;

/// <summary>Keeps the audio source beside it as loud as the player wants effects, also while it plays.</summary>
public sealed class GetVolmue_sfx : Component
{
    /// <summary>Its share of that volume.</summary>
    public float share = 1;

    protected override void Enabled() => Update();
    protected override void Update() => GetComponent<AudioSource>()!.Volume = Volumes.Effects * share;
}
