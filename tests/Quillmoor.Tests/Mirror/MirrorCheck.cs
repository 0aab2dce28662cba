using Quillmoor.Server;

namespace Quillmoor.Tests.Mirror;

/// <summary>The client repeats the server's arithmetic. This lays the two results side by side, one <see cref="IMirrorShare"/> a subject.</summary>
internal sealed class MirrorCheck
{
    private const int MostNamedInAList = 10;

    private static readonly IMirrorShare[] Shares =
    [
        .. typeof(MirrorCheck).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IMirrorShare)))
            .Select(type => (IMirrorShare)Activator.CreateInstance(type)!),
    ];

    private readonly List<string> differences = [];

    public static List<string> Differences(PlayerData client, Realm realm) => realm.Transact(() =>
    {
        MirrorCheck check = new();
        if (realm.Players.FindById(client.AccountData.UserID) is not { } player) return check.differences;
        realm.CatchUp(player);
        foreach (IMirrorShare share in Shares) share.Compare(check, client, player);
        return check.differences;
    });

    public void Same<T>(string what, T client, T server)
    {
        if (!EqualityComparer<T>.Default.Equals(client, server)) differences.Add($"{what}: the client has {client}, the server {server}");
    }

    /// <summary>The same entries in any order. Make each a text or a tuple of all that must agree.</summary>
    public void SameEntries<T>(string what, IEnumerable<T> client, IEnumerable<T> server)
    {
        List<T> ofClient = [.. client], ofServer = [.. server];
        Same($"number of {what}", ofClient.Count, ofServer.Count);
        differences.AddRange(ofClient.Except(ofServer).Take(MostNamedInAList).Select(entry => $"{what}: only the client has {entry}"));
        differences.AddRange(ofServer.Except(ofClient).Take(MostNamedInAList).Select(entry => $"{what}: only the server has {entry}"));
    }
}
