namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinPopUpSelectTrainee : UiWindow
{
    /// <summary>Among the dummies of the room's level; -1 when all are taken. Nobody trains yet.</summary>
    public static int FirstFreePlace() => 0;

    public static void Create(int scareCrowIndex, HeroData targetHero) => NotYet.Say();
}
