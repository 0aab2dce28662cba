using System.Text;
using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Spec;

/// <summary>
/// Reads the text of a table into rows. The first line names the columns, which fill the public fields of the same name;
/// an empty cell leaves its field alone. There is no quoting: \c stands for a comma and \n for a line feed.
/// </summary>
public sealed class CSVReader<T>(string fileName, byte[] bytes, Action<LogTypes, string>? log = null) where T : new()
{
    private readonly Action<LogTypes, string> log = log ?? LoggerQM.AddLog;
    private readonly string text = Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF');
    private readonly Dictionary<string, int> columns = [];
    private int offset;
    private int lineNumber = 1;

    /// <summary>As the first line names them, once it has been read.</summary>
    public IReadOnlyCollection<string> Columns => columns.Keys;

    /// <summary>All rows in file order. A cell that cannot be read is logged and skipped; a line that is too short fails the whole table.</summary>
    public List<T> ReadCSV()
    {
        try
        {
            return ReadRows();
        }
        catch (InvalidDataException error)
        {
            log(LogTypes.Log, error.Message);
            throw;
        }
    }

    private List<T> ReadRows()
    {
        List<string> header = ReadLine() ?? throw new InvalidDataException($"{fileName} is empty");
        for (int i = 0; i < header.Count; i++)
        {
            if (header[i].Length > 0) columns[header[i]] = i;
        }
        (int Index, TableColumn Column)[] fields = columns.Select(c => (Index: c.Value, Column: new TableColumn(typeof(T), c.Key))).ToArray();

        List<T> rows = [];
        while (ReadLine() is { } cells)
        {
            object row = new T();
            foreach ((int index, TableColumn column) in fields)
            {
                if (index >= cells.Count)
                    throw new InvalidDataException($"{fileName} line {lineNumber}: no cell for column {column.Name}; no row may end in an empty one");
                if (cells[index].Length > 0) Fill(row, column, cells[index].Replace("\\c", ","));
            }
            rows.Add((T)row);
        }
        return rows;
    }

    private void Fill(object row, TableColumn column, string cell)
    {
        if (column.Target is not { } field)
        {
            log(LogTypes.Log, $"No such spec column : {column.Name}, filename: {fileName}");
            return;
        }
        try
        {
            column.Set(row, cell);
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            log(LogTypes.Error, $"{fileName} [{column.Name}] {cell} is not {field.FieldType.FullName}");
            log(LogTypes.Error, $"{fileName} line {lineNumber}: {error.Message}");
        }
    }

    private List<string>? ReadLine()
    {
        while (offset < text.Length && text[offset] < ' ')
        {
            if (text[offset] == '\n') lineNumber++;
            offset++;
        }
        if (offset >= text.Length) return null;

        int length = text.AsSpan(offset).IndexOfAny('\n', '\r');
        string line = length < 0 ? text[offset..] : text.Substring(offset, length);
        offset += line.Length;

        // Before trimming, so that a line feed at the edge of a cell goes with the blanks around it.
        line = line.Replace("\\n", "\n");
        List<string> cells = line.Split(',').ToList();
        if (cells[^1].Length == 0) cells.RemoveAt(cells.Count - 1);
        for (int i = 0; i < cells.Count; i++) cells[i] = cells[i].Trim();
        return cells;
    }
}
