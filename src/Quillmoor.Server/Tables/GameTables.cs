using System.Text.RegularExpressions;
using Orvane.Base.Common.Texts;

namespace Quillmoor.Server.Tables;

/// <summary>The server's own copy of the game's tables, one file a subject. Each is read when it is first asked for.</summary>
internal sealed partial class GameTables(ITableSource source, Random random)
{
    public QuillmoorConstants Constants =>
        field ??= new QuillmoorConstantSpecManager(Read<QuillmoorConstantSpec>(SharedConstants.SpecName_QuillmoorConstantsSpec), isZev: false)
            .Constants;

    public PlayerLevelSpecManager PlayerLevels => field ??= new(Read<PlayerLevelSpec>(SharedConstants.SpecName_PlayerExpSpec));

    public GameCalendar Calendar => field ??= new(source);

    public string[] SwearWords =>
        field ??= new SwearWordSpecManager(SharedConstants.Edition, Read<SwearWordSpec>(SharedConstants.SpecName_SwearWordSpec)).SwearWordList;

    /// <summary>What no name may hold.</summary>
    public IEnumerable<string> SwearExpressions => SwearWords.Select(word => $"(?i:{Regex.Escape(word)})");

    private ITableSource Source => source;

    private Random Random => random;

    public int MaxStamina(int accountLevel) => PlayerLevels.GetPlayerLevelSpec(accountLevel).MaxStamina;

    /// <summary>Why the doors are closed; in English where the language has no text.</summary>
    public string MaintenanceNotice(LanguageType language) => Notice(SharedConstants.SpecName_ServerMaintenanceSpec_Data, language);

    /// <summary>What the chat tells those who enter a silent channel.</summary>
    public string ChatNotice(LanguageType language) => Notice("ServerChatNoticeSpec_Data", language);

    private string Notice(string table, LanguageType language)
    {
        LangSpec notice = Read<LangSpec>(table).GetAllSpecList().Single();
        return notice.In(language) ?? notice.English;
    }

    private SpecLoader<T> Read<T>(string name) where T : class, new() => new(source, name);
}
