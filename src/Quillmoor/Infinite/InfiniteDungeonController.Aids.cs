namespace Quillmoor;

// Two aids that rest for half a minute: a help item for everybody, and a reserve who takes a fighter's place.
public sealed partial class InfiniteDungeonController
{
    private const int AidSeconds = 30;

    /// <summary>Those who have each other's party passives now.</summary>
    private List<HeroData> passiveSharers = [];

    /// <summary>The one in effect.</summary>
    private ItemGenBaseSpec? _helpItem;

    private UTCDateTime _helpItemEndTime, _heroTagCoolTime = UTCDateTime.MinValue;

    public bool CanTagHero() => _heroTagCoolTime <= TimeManager.Now;

    public void UseHelpItem(ItemGenBaseSpec item)
    {
        // Before the old one goes: between the two, health would lack room and be lost.
        _enteredHeroes.ForEach(hero => hero.Parameters.SetItemBuff(item));
        ExpireHelpItem(_helpItem);
        _helpItem = item;
        _helpItemEndTime = TimeManager.Now.AddSeconds(AidSeconds);
    }

    /// <summary>Does nothing for an item that another has replaced.</summary>
    public void ExpireHelpItem(ItemGenBaseSpec? item)
    {
        if (item != _helpItem) return;
        _enteredHeroes.ForEach(hero => hero.Parameters.RemoveItemBuff(item));
        _enteredHeroes.ForEach(StatProcedure.Refresh);
        _helpItem = null;
        Hud.ClearHelpItem();
    }

    /// <summary>The newcomer begins with its skill.</summary>
    /// <param name="dest">On the field, alive or not.</param>
    /// <param name="src">A living reserve.</param>
    public void ReplaceHero(HeroData dest, HeroData src)
    {
        ReplaceHeroWithoutSkillAndCool(dest, InfiniteDungeonReplaceTargetHeroInfo.Of(dest), src, removeDest: true);
        src.ActiveSkillController.UseSkill();
        _heroTagCoolTime = TimeManager.Now.AddSeconds(AidSeconds);
    }

    /// <param name="removeDest">False for a hero who only changes places.</param>
    public void ReplaceHeroWithoutSkillAndCool(
        HeroData dest, InfiniteDungeonReplaceTargetHeroInfo destHeroReplaceInfo, HeroData src, bool removeDest)
    {
        HeroProcedure.ReplaceHeroData(LevelData, dest, destHeroReplaceInfo, src, removeDest);
        SharePassives();
        _enteredHeroes.ForEach(StatProcedure.Refresh);
        PlayingUI.BattleUIController.RefreshSkillButtons();
    }

    protected override void FixedStep()
    {
        if (!UIController.IsPlaying) return;
        if (_helpItem is not null)
        {
            float left = MillisecondsUntil(_helpItemEndTime);
            Hud.UpdateHelpItemRemainTime(left);
            if (left <= 0) ExpireHelpItem(_helpItem);
        }

        if (_heroTagCoolTime != UTCDateTime.MinValue)
        {
            float left = MillisecondsUntil(_heroTagCoolTime);
            Hud.UpdateHeroTagCoolTime(left);
            if (left <= 0) _heroTagCoolTime = UTCDateTime.MinValue;
        }
    }

    private static float MillisecondsUntil(UTCDateTime time) => (float)(time - TimeManager.Now).TotalMilliseconds;

    /// <summary>What heroes give to their whole party reaches those who fight beside them, and ends when they part.</summary>
    private void SharePassives()
    {
        foreach (HeroData hero in passiveSharers)
            foreach (HeroData other in passiveSharers) hero.Parameters.RemovePartyBuffPassiveSkillValue(other);
        passiveSharers = AllFriendList.ConvertAll(friend => friend.HeroData);
        foreach (HeroData hero in passiveSharers) hero.Parameters.SetPartyBuffPassiveSkillValue(passiveSharers);
    }
}
