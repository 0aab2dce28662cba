namespace Orvane.Base.Common.Spec;

/// <summary>Where the text of game-data tables comes from: downloaded bundles, a folder, a test.</summary>
public interface ITableSource
{
    /// <summary>The UTF-8 text of the named table, or null when there is none.</summary>
    byte[]? Find(string name);
}
