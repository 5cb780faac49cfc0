using System.Globalization;

namespace Drumroad.Rules.Model.Knights;

/// <summary>An order of all knights that the player has arranged. When the roster is no longer the same, it follows the roster's.</summary>
internal sealed class JobOrder(string key, bool weakestFirst)
{
    private IReadOnlyList<int>? jobs;

    public IReadOnlyList<int> Of(List<KnightPlayer> roster)
    {
        jobs ??= Stored();
        if (jobs.Count != roster.Count || !roster.TrueForAll(knight => jobs.Contains(knight.GetJobIndex())))
        {
            var strongestFirst = roster.Select(knight => knight.GetJobIndex());
            jobs = [.. weakestFirst ? strongestFirst.Reverse() : strongestFirst];
        }
        return jobs;
    }

    public void Set(IReadOnlyList<int> newJobs)
    {
        jobs = [.. newJobs];
        Crypto.SetPrefsString(key, string.Join('|', jobs));
    }

    public void Forget() => jobs = null;

    private int[] Stored() =>
        [.. Crypto.GetPrefsString(key).Split('|').Select(job => int.TryParse(job, CultureInfo.InvariantCulture, out int number) ? number : 0)];
}
