namespace Quillmoor;

// A run that was cut off goes on as it was at its last save.
public sealed partial class InfiniteDungeonController
{
    /// <summary>Their deaths were reported before the restart.</summary>
    private bool doNotSendHeroDeathMission;

    public void RestoreCrashedPlayingStatus(RetryDungeonInfo? retryInfo)
    {
        if (retryInfo is null) return;
        AddScore(retryInfo.EarnedScore);
        ReplaceHeroes(retryInfo);
        foreach ((HeroData hero, int health) in partyMemberHeroData.Zip(retryInfo.CurHPs ?? []))
        {
            HeroProcedure.ModifylHp(hero, health - hero.Parameters.CurHP);
            if (health >= 1) continue;
            if (AllFriendList.Contains(hero.Actor!)) LayDown(hero.Actor!);
            else Disable(hero);
        }

        Hud.UpdateHeroRemainCountLabel();
    }

    /// <summary>Puts those on the field who fought when the run was saved, each where it stood in the formation.</summary>
    public void ReplaceHeroes(RetryDungeonInfo retryInfo)
    {
        if (retryInfo.HeroesInBattle is not { } wanted) return;
        List<HeroData> field = AllFriendList.ConvertAll(friend => friend.HeroData);
        List<InfiniteDungeonReplaceTargetHeroInfo> places = field.ConvertAll(InfiniteDungeonReplaceTargetHeroInfo.Of);
        for (int i = 0; i < Math.Min(wanted.Count, field.Count); i++)
        {
            HeroData dest = field[i];
            if (dest.InstanceID == wanted[i] || Game.PlayerData.HeroManager.TryFindById(wanted[i]) is not { Actor: not null } src) continue;
            ReplaceHeroWithoutSkillAndCool(dest, places[i], src, removeDest: !wanted.Contains(dest.InstanceID));
        }
    }

    private void LayDown(HeroActor fallen)
    {
        doNotSendHeroDeathMission = true;
        Slay(fallen);
        doNotSendHeroDeathMission = false;
    }
}
