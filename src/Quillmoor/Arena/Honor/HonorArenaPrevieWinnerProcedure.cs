namespace Quillmoor;

public static class HonorArenaPrevieWinnerProcedure
{
    /// <summary>The first in the list who has won with heroes of this grade.</summary>
    public static ArenaRankerShortProfile? GetWinnerInfoOfGrade(HeroGrade grade, ArenaRankerShortProfile[]? winnersList) =>
        winnersList?.FirstOrDefault(winner => HonorArenaRules.GradeOf(winner.AchievedSeasonIndex) == grade);

    /// <summary>Shows with whom a season was won.</summary>
    public static void ShowWinnerOf(int seasonIndex) => Fetch(seasonIndex,
        winner => UIWinPopUpHonorArenaWinnerInfo.Create(winner.UserName, winner.Mascot, winner.Party));

    /// <summary>Tells the player when the winner's account is gone; then nothing follows.</summary>
    public static void Fetch(int seasonIndex, CallbackDelegate<HonorArenaRankerPartyInfo> fetched) =>
        Game.Network.HonorArena.GetHonorArenaRankerPartyInfo(seasonIndex, fetched, failure =>
        {
            if (failure != ServerFailureType.CouchbaseReadFailed) return FailoverActions.RunDefaultFailover;
            UiWinSimpleNotification.CreateA1(ConstString.UI_AccountDeletedUser);
            return FailoverActions.NONE;
        });
}
