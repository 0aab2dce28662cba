using System.Globalization;

namespace Hearth;

/// <summary>
/// Which letters of a line are read from right to left, as in Hebrew and Arabic. The level of a letter says how deep it lies in runs of changing
/// direction: an even one is read from left to right, an odd one from right to left. Numbers are read from left to right everywhere.
/// </summary>
public static class ReadingOrder
{
    private const char FirstBackward = '\u0590', IsolateStart = '\u2068', IsolateEnd = '\u2069';

    /// <summary>First halves of emoji.</summary>
    private const char FirstPicture = '\uD83C', LastPicture = '\uD83E';

    private const string Separators = ".,:/+-", Units = "%$€£¥°#", Openings = "([{", Closings = ")]}";

    /// <summary>Stand for the level of a closing bracket until the text has been read that far.</summary>
    private const byte ClosesForward = 254, ClosesBackward = 255;

    /// <summary>Nobody writes so many parts within each other but to do harm.</summary>
    private const int Deepest = 60;

    private enum Kind
    {
        /// <summary>Goes with what stands around it.</summary>
        Neutral,
        Forward,
        Backward,
        Digit,

        /// <summary>Belongs to the character before it.</summary>
        Mark,

        /// <summary>Begins a part that keeps its own order, whatever stands around it.</summary>
        Start,
        End,
    }

    /// <summary>The direction of the whole line: that of its first letter.</summary>
    public static bool IsBackward(ReadOnlySpan<char> line)
    {
        for (int at = 0; at < line.Length; at++)
        {
            Kind kind = KindOf(line[at]);
            if (kind is Kind.Forward or Kind.Backward) return kind == Kind.Backward;
            if (kind == Kind.Start) at = EndOfIsolate(line, at);
        }

        return false;
    }

    /// <summary>To stand in another text without mixing with the words around it.</summary>
    public static string Isolate(string text) => HasBackward(text) ? IsolateStart + text + IsolateEnd : text;

    /// <summary>Without such letters, all levels are 0.</summary>
    internal static bool HasBackward(ReadOnlySpan<char> line)
    {
        int first = line.IndexOfAnyExceptInRange('\0', (char)(FirstBackward - 1));
        if (first < 0) return false;
        foreach (char letter in line[first..])
            if (IsOfBackwardScript(letter)) return true;
        return false;
    }

    internal static void Read(ReadOnlySpan<char> line, Span<byte> levels) => Read(line, levels, IsBackward(line) ? 1 : 0);

    private static void Read(ReadOnlySpan<char> text, Span<byte> levels, int level)
    {
        bool isBackward = level % 2 == 1, wasBackward = isBackward, hasIsolates = false;
        int neutral = 0;
        levels.Clear();
        for (int at = 0, end; at < text.Length; at = end)
        {
            end = at + 1;
            Kind kind = KindOf(text[at]);
            if (kind == Kind.Start)
            {
                hasIsolates = true;
                end = Math.Min(text.Length, EndOfIsolate(text, at) + 1);
            }
            else if (levels[at] >= ClosesForward)
            {
                kind = levels[at] == ClosesBackward ? Kind.Backward : Kind.Forward;
            }
            else if (ClosingOf(text, at) is { } closing && DirectionWithin(text[at..closing], isBackward) is { } inner)
            {
                // They go with the line, unless they follow words of the other direction and hold nothing else.
                kind = inner != isBackward && wasBackward == inner ? KindOf(inner) : KindOf(isBackward);
                levels[closing] = kind == Kind.Backward ? ClosesBackward : ClosesForward;
            }

            int number = EndOfNumber(text, at);
            if (number > at) end = number;
            else if (kind is not (Kind.Forward or Kind.Backward)) continue;
            while (end < text.Length && KindOf(text[end]) == Kind.Mark) end++;
            bool goesBackward = number > at ? wasBackward : kind == Kind.Backward;
            levels[neutral..at].Fill(LevelOf(wasBackward == goesBackward ? goesBackward : isBackward));
            levels[at..end].Fill((byte)(LevelOf(goesBackward) + (number > at && goesBackward ? 1 : 0)));
            wasBackward = goesBackward;
            neutral = end;
        }

        levels[neutral..].Fill((byte)level);
        if (hasIsolates && level < Deepest) ReadIsolates(text, levels, level);

        byte LevelOf(bool backward) => (byte)(backward == isBackward ? level : level + 1);
    }

    private static void ReadIsolates(ReadOnlySpan<char> text, Span<byte> levels, int level)
    {
        for (int at = 0; at < text.Length; at++)
        {
            if (KindOf(text[at]) != Kind.Start) continue;
            int start = at + 1;
            at = EndOfIsolate(text, at);
            ReadOnlySpan<char> part = text[start..at];
            bool isBackward = IsBackward(part);
            Read(part, levels[start..at], isBackward == (level % 2 == 0) ? level + 1 : level + 2);
        }
    }

    /// <summary>The place of its last character, or the end of the text.</summary>
    private static int EndOfIsolate(ReadOnlySpan<char> text, int start)
    {
        int open = 0;
        for (int at = start; at < text.Length; at++)
        {
            Kind kind = KindOf(text[at]);
            if (kind == Kind.Start) open++;
            else if (kind == Kind.End && --open == 0) return at;
        }

        return text.Length;
    }

    /// <summary>The partner of an opening bracket.</summary>
    private static int? ClosingOf(ReadOnlySpan<char> text, int start)
    {
        int which = Openings.IndexOf(text[start]), open = 0;
        if (which < 0) return null;
        for (int at = start; at < text.Length; at++)
        {
            if (text[at] == Openings[which]) open++;
            else if (text[at] == Closings[which] && --open == 0) return at;
        }

        return null;
    }

    /// <summary>That of the line if any letter has it, else that of its letters; null without any.</summary>
    private static bool? DirectionWithin(ReadOnlySpan<char> text, bool isBackward)
    {
        bool? found = null;
        foreach (char letter in text)
        {
            Kind kind = KindOf(letter);
            if (kind == KindOf(isBackward)) return isBackward;
            if (kind == KindOf(!isBackward)) found = !isBackward;
        }

        return found;
    }

    private static Kind KindOf(bool isBackward) => isBackward ? Kind.Backward : Kind.Forward;

    /// <summary>With its unit, as in "-1,234.50 €" without the blank; where none begins, this place itself.</summary>
    private static int EndOfNumber(ReadOnlySpan<char> text, int start)
    {
        int at = start;
        while (at < text.Length && Units.Contains(text[at])) at++;
        if (at == text.Length || KindOf(text[at]) != Kind.Digit) return start;
        while (at < text.Length && (KindOf(text[at]) == Kind.Digit
            || (Separators.Contains(text[at]) && at + 1 < text.Length && KindOf(text[at + 1]) == Kind.Digit))) at++;
        while (at < text.Length && Units.Contains(text[at])) at++;
        return at;
    }

    private static Kind KindOf(char letter)
    {
        if (letter is >= '\u2066' and <= IsolateStart) return Kind.Start;
        if (letter == IsolateEnd) return Kind.End;
        if (char.IsDigit(letter)) return Kind.Digit;
        if (char.IsLowSurrogate(letter)) return Kind.Mark;
        if (letter is >= FirstPicture and <= LastPicture) return Kind.Neutral;
        return char.GetUnicodeCategory(letter) switch
        {
            UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.SpacingCombiningMark => Kind.Mark,
            UnicodeCategory.Surrogate or <= UnicodeCategory.OtherLetter => IsOfBackwardScript(letter) ? Kind.Backward : Kind.Forward,
            _ => Kind.Neutral,
        };
    }

    private static bool IsOfBackwardScript(char letter) => letter
        is >= FirstBackward and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFE'
        or '\uD802' or '\uD803' or '\uD83A' or '\uD83B';
}
