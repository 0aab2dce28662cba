namespace Quillmoor.Server.Chat;

/// <summary>What a player has posted last. A client that got no answer posts it again, perhaps much later and with a new login.</summary>
internal sealed class SaidBefore
{
    private const int MostIds = 20;

    public List<string> Ids = [];

    public static SaidBefore Of(Player player) => player.Record<SaidBefore>("chat");

    public void Add(string id)
    {
        Ids.Add(id);
        if (Ids.Count > MostIds) Ids.RemoveAt(0);
    }
}
