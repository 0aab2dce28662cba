/*
 * Opens the trade window for the always listed request; a click does so without a tutorial hero.
 */
namespace Quillmoor;

/// <summary>The button over the broker.</summary>
public sealed class MercenaryTradeIndicator : ButtonIndicator
{
    public static void Process(HeroData? tutoHero) => UiWinMercenaryTrade.Create(Game.MercenaryBrokerSpec.GetAlwaysOnListSpec(), tutoHero);

    protected override void OnClicked() => Process(tutoHero: null);
}
