/*
 * Answers Create with NotYet.Say, reading neither argument.
 */
namespace Quillmoor;

[Awaits("Exploration")]
public sealed class UiWinMercenaryTrade : UiWindow
{
    public static void Create(MercenaryBrokerSpec spec, HeroData? tutoHero) => NotYet.Say();
}
