namespace Quillmoor;

/// <summary>Over the champion of the last season's winner.</summary>
public sealed class HonorArenaWinnerIndicator : ChampionIndicator
{
    public static void Process() => HonorArenaPrevieWinnerProcedure.ShowWinnerOf(Game.PlayerData.AccountData.HonorArenaSeasonIndoexOfMascotCharacter);

    protected override void OnClicked() => Process();
}
