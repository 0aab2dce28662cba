namespace Quillmoor;

[Awaits("Infinite dungeon")]
public sealed class InfiniteDungeonController : BattleDungeonController
{
    /// <summary>The weights of the three kinds of mimic.</summary>
    public float[] GetMimicProbList() => [];

    public List<HeroData> GetEnteredHeroes() => [];

    public bool CanTagHero() => false;

    public void ReplaceHero(HeroData dest, HeroData src) { }

    public void UseHelpItem(ItemGenBaseSpec item) { }

    public override void OpenRewardPopUp() { }

    public override void SendReturnToInnInfo() { }

    protected override void SendClearedInfo() { }
}
