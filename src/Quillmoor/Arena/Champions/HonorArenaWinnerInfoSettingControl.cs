namespace Quillmoor;

/// <summary>Lets the player claim what the honor arena owes them: a champion for the last season, then a rune for a grand slam.</summary>
public sealed class HonorArenaWinnerInfoSettingControl(ArenaStatusInfo currentStatus, ArenaRankerShortProfile[] winnersList)
{
    private static AccountData Account => Game.PlayerData.AccountData;

    public void CheckWinnerSetting()
    {
        if (!CheckWinnerMascotSetting()) CheckSuperGrandSlamRuneSetting();
    }

    /// <returns>Whether there is a champion to choose. The rune then comes after it.</returns>
    public bool CheckWinnerMascotSetting()
    {
        int lastSeason = currentStatus.HonorArenaSeasonIndex - 1;
        if (!AmIWinnerOfLastSeason() || Account.HonorArenaSeasonIndoexOfMascotCharacter == lastSeason) return false;
        HonorArenaPrevieWinnerProcedure.Fetch(lastSeason,
            winner => UIWinPopUpHonorArenaSelectWinnerCharacter.Create(lastSeason, winner.Party, CheckSuperGrandSlamRuneSetting));
        return true;
    }

    public void CheckSuperGrandSlamRuneSetting()
    {
        int lastClaimed = Account.HonorArenaSuperGrandSlamSeasonIndex;
        if (HonorArenaRules.FindGrandSlamToReward(winnersList, Account.UserID, lastClaimed) is { } slam)
            UIWinPopUpHonorArenaSelectRewardRune.Create(slam.AchievedSeasonIndex);
    }

    public bool AmIWinnerOfLastSeason() => winnersList is [var last, ..] && last.UserID == Account.UserID;
}
