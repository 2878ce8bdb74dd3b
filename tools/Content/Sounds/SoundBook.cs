/*
 * Reads the list of sounds in one pass where lines build on earlier ones: a # line sets volume and
 * room for the recipes below it, and only a = line puts the latest recipe on the list, as a moved
 * copy.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>The recipes of all sounds. The file itself tells how it is written.</summary>
static class SoundBook
{
    public static List<SoundRecipe> Read(IEnumerable<string> lines)
    {
        List<SoundRecipe> recipes = [];
        int[] group = [];
        SoundRecipe recipe = null!;
        foreach (string line in lines)
        {
            if (line is "" or ['/', ..]) continue;
            var words = line.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries);
            if (line[0] == '#') group = [.. words[2].Split(' ').Select(int.Parse)];
            else if (line[0] == '=') recipes.Add(Moved(recipe, words[0][1..], line.Split(' ')[1..]));
            else
            {
                // 5*3 means five steps with three takes each, a lone 3 means one step with three
                // takes.
                int[] count = [.. words[1].Split('*').Select(int.Parse)];
                int steps = count.Length > 1 ? count[0] : 1;
                recipe = new(words[0], steps, count[^1], [.. words[2].Split('+').Select(Layer.Read)], group[0], group[1], 0, []);
            }
        }
        return recipes;
    }

    static SoundRecipe Moved(SoundRecipe recipe, string by, string[] players) =>
        recipe with { Name = recipe.Name + by, Shift = by == "" ? 0 : int.Parse(by), Players = players };
}
