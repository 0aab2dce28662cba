namespace ChatServer.Definitions;

/// <summary>The kinds of channels, and how a general channel's index holds its language and its number.</summary>
public static class ChatChannels
{
    public const string General = "General", Guild = "Guild", Notice = "Notice";
    public const int PerLanguage = 200;

    public static int IndexOf(LanguageType language, int number) => (int)language * PerLanguage + number;

    public static int NumberOf(int index) => index % PerLanguage;

    public static LanguageType LanguageOf(int index) => (LanguageType)(index / PerLanguage);
}
