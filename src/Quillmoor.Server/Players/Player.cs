using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Quillmoor.Server.Players;

/// <summary>
/// All that is saved of one player. Change what it hands out, and the request's end saves it; keep nothing of it beyond the request.
/// A feature keeps data of its own under a part name of its own.
/// </summary>
internal sealed class Player(long userId, SaveBook book)
{
    public long UserId => userId;

    /// <summary>Every family has given its start values since this player was read from the disk.</summary>
    public bool IsPrepared { get; set; }

    /// <summary>The account as the client knows it, without the three inventories below.</summary>
    public AccountInfo Account => book.Record<AccountInfo>("account");

    public SavedMap<HeroInfo> Heroes => book.Map<HeroInfo>("heroes");
    public SavedMap<ItemInfo> Equipment => book.Map<ItemInfo>("equipment");
    public SavedMap<ItemInfo> Materials => book.Map<ItemInfo>("materials");
    public SavedMap<Letter> Letters => book.Map<Letter>("mail");

    public FriendSystemData Friends => book.Record<FriendSystemData>("friends");
    public Visits Visits => book.Record<Visits>("visits");
    public TransferCode Transfer => book.Record<TransferCode>("transfer");

    public T Record<T>(string part) where T : class, new() => book.Record<T>(part);

    public SavedMap<T> Map<T>(string part) where T : class => book.Map<T>(part);

    /// <summary>The record with its inventories, as a client that signs in gets it.</summary>
    public AccountInfo WholeAccount()
    {
        // A copy, so that the inventories are not saved a second time with the account.
        AccountInfo whole = (AccountInfo)Copy(Account);
        whole.HeroInventory = Heroes.ToDictionary(hero => Key(hero.InstanceID));
        whole.EquipItemInventory = Equipment.ToDictionary(item => Key(item.Id));
        whole.MiscItemInventory = Materials.ToDictionary(item => Key(item.Id));
        return whole;

        static string Key(long id) => id.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>What others may know. Not the account id: it is all that somebody else would need to sign in.</summary>
    public AccountEnquiryResult Profile() => new()
    {
        AccountID = "",
        UserID = UserId,
        UserName = Account.name,
        AccountLevel = Account.level,
        LastLoginTime = Visits.Last ?? Account.lastLoginTime,
        Mascot = Account.AccountMascot,
        BuildType = Visits.BuildType,
    };

    /// <summary>In the player's language, or in English where that has no text.</summary>
    public string Translate(LangSpec text) =>
        (Enum.TryParse(Account.language, out LanguageType language) ? text.In(language) : null) ?? text.English;

    /// <summary>The client reads every list, map and text of the account, also those that are newer than the saved game.</summary>
    public static void FillEmptyMembers(AccountInfo account)
    {
        foreach (FieldInfo field in typeof(AccountInfo).GetFields().Where(field => field.GetValue(account) is null))
        {
            if (field.FieldType == typeof(string)) field.SetValue(account, "");
            else if (field.FieldType.IsGenericType) field.SetValue(account, Activator.CreateInstance(field.FieldType));
        }
    }

    internal void Save() => book.Write();

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "MemberwiseClone")]
    private static extern object Copy(object record);
}
