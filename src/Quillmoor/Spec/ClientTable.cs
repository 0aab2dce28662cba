namespace Quillmoor;

/// <summary>A table that only the client reads.</summary>
public abstract class ClientTable<T>(string table, bool builtIn = false) : SpecTable<T>(builtIn ? GameTables.BuiltIn : GameTables.Source, table)
    where T : class, new();
