using Hearth;
using Orvane.Base.Common.Rules;
using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Types;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.Balance;

/// <summary>A ready-made account fights whom the arena offers, with automatic skills and tickets that never run out.</summary>
public static class ArenaSparring
{
    public static List<(bool IsWon, double Seconds, double OpponentShare)> FightInRow(AccountPreset preset, int seed, int count)
    {
        using PlayedGame played = new(seed: seed);
        played.StartOn("device");
        played.EnterAs(preset, (_, player) => AutoSkillRules.Set(player.Account, StageType.Pvp, isOn: true));
        EmptyTheInn();
        UiWinArena.Create();
        Play("tap FightButton", "tap EnterButton");
        List<(bool, double, double)> fights = [];
        while (true)
        {
            Until(() => IsInBattle);
            played.OnServer((realm, player) => realm.ArenaTickets.Refill(player, isHonor: false));
            double begun = GameTime.Now, share = Power(Dungeon.AllEnemyList) / Power(Dungeon.AllFriendList);
            fights.Add((FightToTheEnd(), GameTime.Now - begun, share));
            Dungeon.SendReturnToInnInfo();
            UiWinPopupArenaResult result = Await<UiWinPopupArenaResult>();
            if (fights.Count == count) return fights;
            result.OnClickFindNextPlayer();
        }
    }

    private static double Power(List<HeroActor> side) => PartyPowerProcedure.GetPartyPower(side.Select(body => body.HeroData));
}
