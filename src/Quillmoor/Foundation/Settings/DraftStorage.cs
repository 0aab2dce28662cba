namespace Quillmoor;

/// <summary>What the signed-in account's player has begun to write, by place. It stays on the disk until it is sent or thrown away.</summary>
public sealed class DraftStorage
{
    private Dictionary<string, string> drafts = [];

    private static string SavePath => PathOf("drafts");

    public string this[string place]
    {
        get => drafts.GetValueOrDefault(place, "");
        set
        {
            if (value == this[place]) return;
            if (value.Length > 0) drafts[place] = value;
            else drafts.Remove(place);
            LocalFile.Write(SavePath, drafts);
        }
    }

    /// <summary>A file of typed words. Inns on other servers have the same numbers, but weren't begun at the same instant.</summary>
    public static string PathOf(string name) => LocalFile.PathForAccount(string.Create(
        CultureInfo.InvariantCulture, $"{name}_{GameInstance.Instance.PlayerData.AccountData.CreateTime.ToUniversalTime().Ticks}"));

    public void Load() => drafts = LocalFile.Read<Dictionary<string, string>>(SavePath) ?? drafts;
}
