namespace Drumroad.Rules.Model.Knights;

// Energy for the work in the town, and the present of the day.
public sealed partial class KnightPlayer
{
    public int GetActionEnergy()
    {
        UpdateActionEnergy(false);
        return actionEnergy;
    }

    /// <summary>Adds what has charged since the last time. True when there is more energy now.</summary>
    public bool UpdateActionEnergy(bool save)
    {
        int before = actionEnergy;
        GameUtil.UpdateHeartData(ref actionEnergy, ref actionChargeTime, MaxEnergy, DEFINE.ACTIOIN_ENERGY_CHARGETIME);
        if (actionEnergy == before) return false;
        if (save) Save();
        return true;
    }

    public bool SetActionEnergy(int energy)
    {
        if (energy == actionEnergy) return false;
        actionEnergy = energy;
        UpdateActionEnergy(false);
        Save();
        return true;
    }

    /// <summary>Pays or regains energy; false when there is too little.</summary>
    public bool ChangeActionEnergy(int delta)
    {
        int energy = GetActionEnergy() + delta;
        return energy >= 0 && SetActionEnergy(Math.Min(energy, MaxEnergy));
    }

    public void SetActionChargeTime(long time, bool save)
    {
        actionChargeTime = time;
        UpdateActionEnergy(false);
        if (save) Save();
    }

    public void SetAction(int type) => actionType = type;

    public bool GetMissionReward() => missionReward;

    public void SetMissionReward(bool taken)
    {
        missionReward = taken;
        Save();
    }
}
