using System.Diagnostics.CodeAnalysis;
using ChatServer.Definitions;
using Kestrom.Engine.UserNameVerification;

namespace Orvane.Base.Common.Rules;

/// <summary>What players may write in one place. Its field takes no more, and the server refuses it.</summary>
public sealed class TextRule(int longest)
{
    /// <summary>The server asks more of names: see <see cref="NameRules"/>.</summary>
    public static readonly TextRule
        UserName = new(SharedConstants.UserNameMaxUTF8Bytes) { LengthOf = UserNameVerifier.LengthOf },
        GuildName = new(24);

    public static readonly TextRule
        GuildDescription = new(60) { MayBeBlank = true },
        GuildNotice = new(80) { MayBeBlank = true, MostLines = 2 },
        LetterTitle = new(40),
        LetterMessage = new(500) { MostLines = int.MaxValue },
        ChatLine = new(ChatMessages.LongestLine);

    /// <summary>Codes of all kinds, with room for what is copied along with them.</summary>
    public static readonly TextRule Code = new(32);

    public int Longest => longest;

    public int MostLines { get; private init; } = 1;

    public Func<string, int> LengthOf { get; private init; } = text => text.Length;

    private bool MayBeBlank { get; init; }

    public bool Allows([NotNullWhen(true)] string? text) => text is not null && LengthOf(text) <= Longest
        && text.Count(letter => letter == '\n') < MostLines && !text.Any(letter => char.IsControl(letter) && letter != '\n')
        && (MayBeBlank || !InvisibleSigns.IsBlank(text));
}
