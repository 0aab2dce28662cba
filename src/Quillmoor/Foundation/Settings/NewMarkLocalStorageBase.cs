namespace Quillmoor;

/// <summary>The ids of things that the player has not looked at yet, in a file that is written at every change.</summary>
public abstract class NewMarkLocalStorageBase<T>
{
    private List<T> ids = [];

    /// <summary>Asked anew each time, so that it follows the account.</summary>
    protected abstract string SavePath { get; }

    public IReadOnlyList<T> GetDataList() => ids;

    public void Load() => ids = LocalFile.Read<List<T>>(SavePath) ?? ids;

    public bool Has(T id) => ids.Contains(id);

    public void Add(T id)
    {
        if (Has(id)) return;
        ids.Add(id);
        Write();
        OnAddNewItem(id);
    }

    public void Remove(T id)
    {
        if (!ids.Remove(id)) return;
        Write();
        OnRemoveNewItem(id);
        if (ids.Count == 0) OnRemoveAllNewItems();
    }

    public void RemoveAll()
    {
        ids.Clear();
        Write();
        OnRemoveAllNewItems();
    }

    /// <summary>Forgets the others without a word.</summary>
    public void KeepOnly(Predicate<T> isWanted)
    {
        if (ids.RemoveAll(id => !isWanted(id)) > 0) Write();
    }

    /// <summary>Tells of every stored id once more, as after a restart.</summary>
    public void InitializeNewItemEvents() => ids.ForEach(OnAddNewItem);

    protected virtual void OnAddNewItem(T id) { }

    protected virtual void OnRemoveNewItem(T id) { }

    protected virtual void OnRemoveAllNewItems() { }

    private void Write() => LocalFile.Write(SavePath, ids);
}
