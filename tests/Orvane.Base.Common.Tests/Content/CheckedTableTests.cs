/*
 * Checks the wording and order of the problems that a checked table reports, using three small
 * rows that break one rule each time.
 */
namespace Orvane.Base.Common.Tests.Content;

public class CheckedTableTests
{
    [Fact]
    public void AProblemNamesFileLineRowAndRule()
    {
        List<string> problems = [];
        List<LobbySpec> rows =
            [new() { LobbyLevel = 1, AddFriendsLimit = 5 }, new() { LobbyLevel = 1 }, new() { LobbyLevel = 3, AddFriendsLimit = 9 }];

        new CheckedTable<LobbySpec>("Lobby", rows, row => row.LobbyLevel, problems)
            .Unique(row => row.LobbyLevel)
            .Must(row => row.AddFriendsLimit > 0)
            .Names(new HashSet<int> { 5 }, row => row.AddFriendsLimit);

        Assert.Equal(
            [
                "Lobby line 3 (1): row => row.LobbyLevel repeats 1",
                "Lobby line 3 (1): row => row.AddFriendsLimit > 0",
                "Lobby line 4 (3): row => row.AddFriendsLimit: 9 does not exist",
            ],
            problems);
    }
}
