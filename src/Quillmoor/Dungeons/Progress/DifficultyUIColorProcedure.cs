/*
 * Looks up a difficulty's name by its enum name and wraps it in colour codes, so that Hard becomes
 * [FF0000]name[-]; a value without a colour of its own stays plain.
 */
namespace Quillmoor;

public static class DifficultyUIColorProcedure
{
    public static string GetColoredMessageByDifficulty(DifficultyType difficulty)
    {
        string name = Game.DifficultyLang.FindByName(difficulty.ToString());
        return difficulty switch
        {
            DifficultyType.VeryEasy => $"[6692FF]{name}[-]",
            DifficultyType.Easy => $"[32FF00]{name}[-]",
            DifficultyType.Normal => $"[FFD100]{name}[-]",
            DifficultyType.Hard => $"[FF0000]{name}[-]",
            DifficultyType.VeryHard => $"[D800FF]{name}[-]",
            _ => name,
        };
    }
}
