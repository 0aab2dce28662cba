namespace Quillmoor.Server.Storage;

/// <summary>Finds an id by a name or a code without loading anybody. Spellings that differ only in case or in form count as one.</summary>
internal sealed class NameIndex(Database database, string kind)
{
    public long? Find(string name) => database.Read(
        "SELECT id FROM names WHERE kind = $1 AND key = $2", row => row.GetInt64(0), kind, NameRules.KeyOf(name)) is [long id] ? id : null;

    /// <summary>Replaces the name that the id had. The new one must be free.</summary>
    public void Set(long id, string name)
    {
        Remove(id);
        database.Run("INSERT INTO names (kind, key, id) VALUES ($1, $2, $3)", kind, NameRules.KeyOf(name), id);
    }

    public void Remove(long id) => database.Run("DELETE FROM names WHERE kind = $1 AND id = $2", kind, id);
}
