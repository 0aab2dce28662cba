/*
 * Builds a weighted table for each kind of draw, for heroes and for equipment, and picks rows from
 * them. A request first goes through HeroDraw or EquipDraw, which choose the draw by product and
 * bonus. The random selection may then swap the ordinary draw for that of a running event, and
 * last the edition picks the table within the draw. The lists of rows skip the event step, so they
 * show the ordinary weights even during an event. A drawn row stands for a group, which HeroesOf
 * and ItemsOf resolve to actual heroes and items.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Spec;

/// <summary>The weights of the cash shop's draws. The server draws from them; the client only tells which stars can come.</summary>
public sealed class GachaSpecManager
{
    private readonly GachaEditions<GachaHeroSpec> heroNormal, heroNewHero, heroEvent, heroBonus;
    /// <summary>
    /// The collaboration draws get weights for Japan alone.
    /// </summary>
    private readonly GachaEditions<GachaHeroSpec> heroCollabo, heroCollaboBonus, heroCollaboPaid, heroCollaboPaidBonus;
    /// <summary>
    /// Equipment has no counterpart of heroNewHero, so only one event can change its ordinary draw.
    /// </summary>
    private readonly GachaEditions<GachaEquipSpec> equipNormal, equipEvent, equipBonus;
    private readonly GachaEditions<GachaEquipSpec> equipCollabo, equipCollaboBonus, equipCollaboPaid, equipCollaboPaidBonus;

    public GachaSpecManager(ITableSource tables, Random random)
    {
        // All the hero draws share these rows and differ only in the column that gives the weight.
        List<GachaHeroSpec> heroes = new SpecLoader<GachaHeroSpec>(tables, SharedConstants.SpecName_CashShopGachaHeroSpec).GetAllSpecList();
        // The columns are for the global edition, Japan and America, in this order. Swapping two
        // would still compile, but give an edition the wrong odds.
        heroNormal = new(heroes, random, row => row.NormalGachaFrequency, row => row.NormalGachaFrequency_JPN, row => row.NormalGachaFrequency_NA);
        heroNewHero = new(heroes, random,
            row => row.NewHeroGachaFrequency, row => row.NewHeroGachaFrequency_JPN, row => row.NewHeroGachaFrequency_NA);
        heroEvent = new(heroes, random, row => row.EventGachaFrequency, row => row.EventGachaFrequency_JPN, row => row.EventGachaFrequency_NA);
        heroBonus = new(heroes, random, row => row.BonusGachaFrequency, row => row.BonusGachaFrequency_JPN, row => row.BonusGachaFrequency_NA);
        // Without a global column, each row weighs 0 in the shared table, and that is how the
        // editions other than Japan come to lack this draw.
        heroCollabo = new(heroes, random, japan: row => row.CollaborationGachaFrequency_JPN);
        heroCollaboBonus = new(heroes, random, japan: row => row.CollaborationBonusGachaFrequency_JPN);
        heroCollaboPaid = new(heroes, random, japan: row => row.CollaborationPaidGachaFrequency_JPN);
        heroCollaboPaidBonus = new(heroes, random, japan: row => row.CollaborationPaidBonusGachaFrequency_JPN);

        List<GachaEquipSpec> gear = new SpecLoader<GachaEquipSpec>(tables, SharedConstants.SpecName_CashShopGachaEquipSpec).GetAllSpecList();
        // America has its own weights; Japan is not given any and so uses the global ones.
        equipNormal = new(gear, random, row => row.NormalGachaFrequency, america: row => row.NormalGachaFrequency_NA);
        // One column serves every edition.
        equipEvent = new(gear, random, row => row.EventGachaFrequency);
        equipBonus = new(gear, random, row => row.BonusGachaFrequency, america: row => row.BonusGachaFrequency_NA);
        equipCollabo = new(gear, random, japan: row => row.CollaborationGachaFrequency_JPN);
        equipCollaboBonus = new(gear, random, japan: row => row.CollaborationBonusGachaFrequency_JPN);
        equipCollaboPaid = new(gear, random, japan: row => row.CollaborationPaidGachaFrequency_JPN);
        equipCollaboPaidBonus = new(gear, random, japan: row => row.CollaborationPaidBonusGachaFrequency_JPN);
    }

    /// <summary>
    /// Covers the ordinary, the collaboration and the paid collaboration draw. A product that fails
    /// this test need not be equipment, as the shop also sells other things.
    /// </summary>
    public static bool IsHeroGacha(CashShopProductType type) =>
        type is CashShopProductType.HeroGacha or CashShopProductType.CollaboHeroGacha or CashShopProductType.CollaboPaidHeroGacha;

    public static bool IsEquipGacha(CashShopProductType type) =>
        type is CashShopProductType.EquipGacha or CashShopProductType.CollaboEquipGacha or CashShopProductType.CollaboPaidEquipGacha;

    /// <summary>The heroes that a row stands for; while new heroes are introduced, they are grouped anew.</summary>
    public static List<HeroSpec> HeroesOf(GachaHeroSpec row, HeroSpecManager heroes, EventInfo? events, UTCDateTime now)
    {
        // Decided once, so the whole list follows one grouping. A hero with HeroGachaID 4 and
        // EventGachaID 9 belongs to row 4 on ordinary days and to row 9 during the event.
        bool isRegrouped = CommonCalculator.IsEventActivated(events, LimitedEventType.NewHeroGacha, now);
        return heroes.CollectableHeroSpecs.FindAll(hero => (isRegrouped ? hero.EventGachaID : hero.HeroGachaID) == row.HeroGachaID);
    }

    /// <summary>
    /// Equipment is grouped by EquipGachaID alone; no event regroups it.
    /// </summary>
    public static List<ItemGenBaseSpec> ItemsOf(GachaEquipSpec row, ItemGenSpecManager items) =>
        [.. items.GetAllIItemSpecs().Where(item => item.EquipGachaID == row.EquipGachaID)];

    /// <summary>The rows of a product on an ordinary day; none where the edition lacks that draw.</summary>
    public List<GachaHeroSpec> GetHeroRows(CashShopProductType product, bool isBonus, BuildType edition) =>
        HeroDraw(product, isBonus)[edition].GetItemList();

    /// <summary>
    /// Takes no account of events: the ordinary draw is listed even while
    /// SelectRandomGachaEquipSpec uses the event's weights.
    /// </summary>
    public List<GachaEquipSpec> GetEquipRows(CashShopProductType product, bool isBonus, BuildType edition) =>
        EquipDraw(product, isBonus)[edition].GetItemList();

    /// <summary>Null where the edition lacks that draw.</summary>
    public GachaHeroSpec? SelectRandomGachaHeroSpec(
        EventInfo? events, UTCDateTime now, CashShopProductType product, bool isBonus, BuildType edition)
    {
        GachaEditions<GachaHeroSpec> draw = HeroDraw(product, isBonus);
        // Only the ordinary draw gives way to an event; bonus and collaboration draws keep their
        // own weights. When both events run, new heroes win: draw is then no longer heroNormal, so
        // the next test fails. Swapping the two lines would reverse that.
        if (draw == heroNormal && CommonCalculator.IsEventActivated(events, LimitedEventType.NewHeroGacha, now)) draw = heroNewHero;
        if (draw == heroNormal && CommonCalculator.IsEventActivated(events, LimitedEventType.HeroGachaUP, now)) draw = heroEvent;
        // The test for an empty table comes first, so that nothing is drawn from a table without
        // rows to give.
        return draw[edition].IsEmpty ? null : draw[edition].SelectRandomItem();
    }

    /// <summary>
    /// Works like the hero selection, but with a single event, and likewise gives null where the
    /// edition lacks the draw.
    /// </summary>
    public GachaEquipSpec? SelectRandomGachaEquipSpec(
        EventInfo? events, UTCDateTime now, CashShopProductType product, bool isBonus, BuildType edition)
    {
        GachaEditions<GachaEquipSpec> draw = EquipDraw(product, isBonus);
        if (draw == equipNormal && CommonCalculator.IsEventActivated(events, LimitedEventType.EquipGachaUp, now)) draw = equipEvent;
        return draw[edition].IsEmpty ? null : draw[edition].SelectRandomItem();
    }

    /// <summary>
    /// Lists the ordinary weights; those of heroNewHero and heroEvent are not offered by any list
    /// here.
    /// </summary>
    public List<GachaHeroSpec> GetHeroGachaTableList(BuildType edition) => heroNormal[edition].GetItemList();

    public List<GachaHeroSpec> GetBonusHeroGachaTableList(BuildType edition) => heroBonus[edition].GetItemList();

    public List<GachaHeroSpec> GetCollaboHeroGachaTableList(BuildType edition) => heroCollabo[edition].GetItemList();

    public List<GachaHeroSpec> GetCollaboBonusHeroGachaTableList(BuildType edition) => heroCollaboBonus[edition].GetItemList();

    public List<GachaHeroSpec> GetCollaboPaidHeroGachaTableList(BuildType edition) => heroCollaboPaid[edition].GetItemList();

    public List<GachaHeroSpec> GetCollaboPaidBonusHeroGachaTableList(BuildType edition) => heroCollaboPaidBonus[edition].GetItemList();

    public List<GachaEquipSpec> GetEquipGachaTableList(BuildType edition) => equipNormal[edition].GetItemList();

    public List<GachaEquipSpec> GetBonusEquipGachaTableList(BuildType edition) => equipBonus[edition].GetItemList();

    public List<GachaEquipSpec> GetCollaboEquipGachaTableList(BuildType edition) => equipCollabo[edition].GetItemList();

    public List<GachaEquipSpec> GetCollaboBonusEquipGachaTableList(BuildType edition) => equipCollaboBonus[edition].GetItemList();

    public List<GachaEquipSpec> GetCollaboPaidEquipGachaTableList(BuildType edition) => equipCollaboPaid[edition].GetItemList();

    public List<GachaEquipSpec> GetCollaboPaidBonusEquipGachaTableList(BuildType edition) => equipCollaboPaidBonus[edition].GetItemList();

    /// <summary>
    /// Any product that is not a collaboration draw ends in the last arm, even one that is no hero
    /// draw at all, so callers must make sure of the kind first, for example with IsHeroGacha.
    /// </summary>
    private GachaEditions<GachaHeroSpec> HeroDraw(CashShopProductType product, bool isBonus) => product switch
    {
        CashShopProductType.CollaboPaidHeroGacha => isBonus ? heroCollaboPaidBonus : heroCollaboPaid,
        CashShopProductType.CollaboHeroGacha => isBonus ? heroCollaboBonus : heroCollabo,
        _ => isBonus ? heroBonus : heroNormal,
    };

    /// <summary>
    /// Mirrors HeroDraw, with the same catch-all: a hero product passed here would get the ordinary
    /// equipment draw.
    /// </summary>
    private GachaEditions<GachaEquipSpec> EquipDraw(CashShopProductType product, bool isBonus) => product switch
    {
        CashShopProductType.CollaboPaidEquipGacha => isBonus ? equipCollaboPaidBonus : equipCollaboPaid,
        CashShopProductType.CollaboEquipGacha => isBonus ? equipCollaboBonus : equipCollabo,
        _ => isBonus ? equipBonus : equipNormal,
    };
}
