/*
 * Holds four facility windows whose Create methods only call NotYet.Say; they keep no state and
 * give the caller nothing back.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinBlacksmith : UiWindow
{
    public static void Create() => NotYet.Say();
}

[Awaits("Facilities")]
public sealed class UiWinRestaurant : UiWindow
{
    public static void Create() => NotYet.Say();
}

[Awaits("Facilities")]
public sealed class UiWinTrainingRoom : UiWindow
{
    public static void Create() => NotYet.Say();
}

[Awaits("Facilities")]
public sealed class UiWinAlchemyRoom : UiWindow
{
    public static void Create() => NotYet.Say();
}
