/*
 * Takes the opening tutorial's steps from a new OpeningFight on each call.
 */
namespace Quillmoor;

public static partial class TutorialIntroBuilder
{
    public static TutorialData CreateIntroTutorial() => new OpeningFight().Steps;
}
