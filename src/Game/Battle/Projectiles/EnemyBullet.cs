namespace Drumroad.Game.Battle.Projectiles;

/// <summary>How a monster's shot moves. The pool places and shows it; hiding ends it, and it starts anew when it is shown again.</summary>
public abstract class EnemyBullet : Component
{
    private Collider? body;

    protected Bullet_Stat? Relay { get; private set; }

    /// <summary>Whether it can strike at present.</summary>
    protected bool Strikes
    {
        get => body is { IsOn: true };
        set
        {
            if (body is not null) body.IsOn = value;
        }
    }

    /// <summary>All shots are wiped off the road.</summary>
    public virtual void Erase() => DestroyObj();
    public virtual void DestroyObj() => Object.SetActive(false);

    protected override void Wake()
    {
        body = GetComponent<Collider>();
        Relay = GetComponent<Bullet_Stat>();
    }
}
