namespace Drumroad.Rules.Tables;

/// <summary>
/// A read-only table of built-in rows. Every look-up answers the first match in row order, or null.
/// A row whose code (other than 0) already stands in the table is left out.
/// </summary>
public abstract class AssetHelper<T> where T : class, IAssetRow
{
    private readonly List<T> rows = [];
    private readonly Dictionary<int, T> byId = [], byCode = [], byIndex = [];

    protected AssetHelper(IEnumerable<T> builtIn)
    {
        foreach (var row in builtIn)
        {
            if (!byCode.TryAdd(row._code, row) && row._code != 0)
            {
                Log.Fault($"{typeof(T).Name} has a second row of code {row._code}.");
                continue;
            }
            byId.TryAdd(row.ID, row);
            byIndex.TryAdd(row._index, row);
            rows.Add(row);
        }
    }

    public T? this[int position] => position < rows.Count ? rows[position] : null;
    public int GetCount() => rows.Count;
    public IReadOnlyList<T> GetList() => rows;

    public T? FindID(int id) => byId.GetValueOrDefault(id);
    public T? FindCode(int code) => byCode.GetValueOrDefault(code);
    public virtual T? FindIndex(int index) => byIndex.GetValueOrDefault(index);
    public T? Find(Predicate<T> match) => rows.Find(match);
    public List<T> FindAll(Predicate<T> match) => rows.FindAll(match);

    public bool isExist(int code) => FindCode(code) is not null;
}
