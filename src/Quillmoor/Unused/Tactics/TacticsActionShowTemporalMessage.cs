/*
 * Parses a duration and a quoted text that may reach it as several tokens, and hands both to a
 * step that shows the text.
 */
namespace Quillmoor;

/// <summary>Shows a text over the hero, as it is written in the script: it is not translated.</summary>
public sealed class TacticsActionShowTemporalMessage(float waitInS, string message) : TacticsActionBase
{
    public string Message => message;

    public static TacticsActionShowTemporalMessage Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer)
    {
        float waitInS = lexer.NextFloat();
        string message = "";
        // Joins the words with single spaces: the tokens "Hello, big and world" become Hello big
        // world.
        while (lexer.HasToken)
        {
            string word = lexer.NextToken();
            // Tested first, because a text in one token also opens with a quote and would keep its
            // closing one in the next branch.
            if (word is ['"', .. var whole, '"']) return new(waitInS, whole);
            if (word is ['"', .. var first]) message += first;
            else if (word is [.. var last, '"']) return new(waitInS, message + " " + last);
            else message += " " + word;
        }

        // Without a closing quote, the text takes in all tokens up to the last.
        return new(waitInS, message);
    }

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcShowTemporalMessage(message, waitInS));
}
