using System.Globalization;

namespace Kestrom.Engine;

/// <summary>The colour markup of labels: <c>[RRGGBB]</c> begins a colour, <c>[-]</c> ends it.</summary>
public static class BBCodeProcedure
{
    private const string End = "[-]";

    private static readonly string[] Codes = ["FFE776", "FFD100", "6692FF", "FF9000", "32FF00", "FF0000", "00DEFF"];

    public static string GetBBCode(BBCodeType type) => (uint)type < Codes.Length ? Codes[(int)type] : "";

    public static string GetBBCodeWithSqureBracket(BBCodeType type) => GetBBCode(type) is { Length: > 0 } code ? $"[{code}]" : "";

    public static string SetBBCode(BBCodeType type, string text) => SetBBCode(GetBBCodeWithSqureBracket(type), text);

    /// <summary>The text in that colour; the code brings its brackets.</summary>
    public static string SetBBCode(string code, string text) => code == "" ? text : code + text + End;

    /// <summary>The first of the named colours, in their order, that occurs anywhere in the text.</summary>
    public static BBCodeType GetBBCodeTypeInTheString(string text)
    {
        int type = Array.FindIndex(Codes, code => text.Contains($"[{code}]", StringComparison.Ordinal));
        return type < 0 ? BBCodeType.Invalid : (BBCodeType)type;
    }

    /// <summary>Takes out the named colours; brackets with anything else stay.</summary>
    public static string RemoveBBCode(string text) =>
        Codes.Aggregate(text.Replace(End, ""), (rest, code) => rest.Replace($"[{code}]", ""));

    /// <summary>Puts everything that has no colour of its own into the given one.</summary>
    public static string AddColorExceptBBCodedString(float red, float green, float blue, string text)
    {
        string own = string.Create(CultureInfo.InvariantCulture, $"[{ToByte(red):X2}{ToByte(green):X2}{ToByte(blue):X2}]");
        return string.Concat(text.Split(End).Select(piece =>
        {
            string code = GetBBCodeWithSqureBracket(GetBBCodeTypeInTheString(piece));
            if (code == "") return SetBBCode(own, piece);
            string[] parts = piece.Split(code);
            return SetBBCode(own, parts[0]) + SetBBCode(code, string.Concat(parts.Skip(1)));
        }));
    }

    public static byte ToByte(float component) => (byte)(Math.Clamp(component, 0, 1) * 255);
}
