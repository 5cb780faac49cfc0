namespace Drumroad.Game.Battle.Team;

/// <summary>Turns a knight's upper body, or its head alone, towards a point.</summary>
public sealed class Cha_AI_Stage : Component
{
    private Animator? anim;

    public Vector3 targetPos;
    public float weight;
    public bool justHead;

    public void SetLook(Vector3 pos, float newWeight, bool headOnly) => (targetPos, weight, justHead) = (pos, newWeight, headOnly);

    protected override void Wake() => anim = GetComponent<Animator>();

    protected override void Aim()
    {
        if (justHead) anim?.LookAt(targetPos, weight, 0, 1, 0.5f);
        else anim?.LookAt(targetPos, weight, 1, 0);
    }
}
