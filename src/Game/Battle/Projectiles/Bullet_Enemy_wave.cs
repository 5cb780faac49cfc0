namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Weaves from side to side. Those of one volley are out of step.</summary>
public sealed class Bullet_Enemy_wave : DrumBullet
{
    private const float MostTurn = 400, Rhythm = 6;

    private float rndFactor, waveDir;

    protected override bool FliesOn => true;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: false);
        rndFactor = Chance.Range(0f, 3f);
    }

    protected override void Fly()
    {
        Object.Rotate(0, waveDir * Time.Delta, 0);
        waveDir = MostTurn * MathF.Cos(Rhythm * (duration + Time.Delta + rndFactor));
        axis = Object.Right;
        FlyOn(speed);
    }
}
