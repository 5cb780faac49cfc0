/*
 * Plays one clip when a collider enters the prop's trigger and another when it leaves, at a speed
 * that Start sets once on both.
 */
namespace Drumroad.Game.House.Strip;

/// <summary>A prop that notices who comes by: doors, curtains, bells.</summary>
public sealed class Obj_Inhouse_Move : Component
{
    public string enterAni = "", exitAni = "";
    public float aniSpeed = 0.3f;

    private ClipPlayer? player;

    protected override void Start()
    {
        player = GetComponent<ClipPlayer>();
        foreach (string name in (string[])[enterAni, exitAni])
            if (player?[name] is { } clip) clip.Speed = aniSpeed;
    }

    protected override void TriggerEnter(Collider own, Collider other) => Play(enterAni);
    protected override void TriggerExit(Collider own, Collider other) => Play(exitAni);

    private void Play(string name)
    {
        // An empty name leaves that side without a clip. Before Start, or without a ClipPlayer,
        // nothing plays.
        if (name != "") player?.Play(name);
    }
}
