using System.Text;

namespace Hearth;

/// <summary>Colours in texts: <c>[RRGGBB]</c> begins one, <c>[-]</c> goes back to the one before. Other brackets are text.</summary>
public static class Markup
{
    /// <summary>The bracket after it is text in any case.</summary>
    private const char Escape = '\e';

    private static readonly StringBuilder Letters = new();
    private static readonly Stack<Color> Open = new();

    /// <summary>Colours that labels draw as another one, so that a text may name what the rest of the picture doesn't use.</summary>
    public static IReadOnlyDictionary<Color, Color> Paints { get; set; } = new Dictionary<Color, Color>();

    /// <summary>The same for a label that stands on a light ground.</summary>
    public static IReadOnlyDictionary<Color, Color> PaintsOnLight { get; set; } = new Dictionary<Color, Color>();

    /// <summary>The text without its colours.</summary>
    public static string Plain(string text) => Read(text, null);

    /// <summary>What somebody has typed, to stand in a text with colours: its brackets stay brackets, and it begins no new line.</summary>
    public static string Literal(string text) =>
        ReadingOrder.Isolate(
            string.Concat(text.ReplaceLineEndings(" ").Select(letter => char.IsControl(letter) ? ' ' : letter)).Replace("[", Escape + "["));

    /// <param name="changes">Gets each colour with the place in the plain text from which it counts.</param>
    internal static string Read(string text, List<(int From, Color? Color)>? changes)
    {
        changes?.Clear();
        if (!text.Contains('[')) return text;
        Letters.Clear();
        Open.Clear();
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == Escape && i + 1 < text.Length)
            {
                Letters.Append(text[++i]);
            }
            else if (text[i] == '[' && i + 7 < text.Length && text[i + 7] == ']' && Color.TryParse(text.AsSpan(i + 1, 6), out Color color))
            {
                Open.Push(color);
                changes?.Add((Letters.Length, color));
                i += 7;
            }
            else if (text.AsSpan(i).StartsWith("[-]"))
            {
                Open.TryPop(out _);
                changes?.Add((Letters.Length, Open.TryPeek(out Color before) ? before : null));
                i += 2;
            }
            else
            {
                Letters.Append(text[i]);
            }
        }

        return Letters.ToString();
    }
}
