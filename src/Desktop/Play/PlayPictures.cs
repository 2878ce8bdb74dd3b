namespace Corvalis.Brambleton.Desktop;

/// <summary>The pictures that a play script takes.</summary>
sealed class PlayPictures(GameWindow window, string folder)
{
    readonly Dictionary<string, FilmStrip> _films = [];

    /// <summary>From now on, the game is seen in a window of this size.</summary>
    public void Resize(int width, int height) => window.Resize(width, height);

    public void Save(string name)
    {
        using var picture = Take();
        PictureFile.Save(picture, FileOf(name));
    }

    public void AddToFilm(string name, bool isWhole = false)
    {
        if (!_films.TryGetValue(name, out var film)) _films[name] = film = new();
        using var picture = Take();
        film.Add(picture, isWhole);
    }

    public void SaveFilms()
    {
        foreach (var (name, film) in _films) film.Save(FileOf(name));
    }

    SKImage Take()
    {
        (bool wasShort, PaintingTime.IsShort) = (PaintingTime.IsShort, false);
        window.Draw(Game.Draw);
        PaintingTime.IsShort = wasShort;
        return window.TakePicture();
    }

    /// <summary>A bare name goes to the folder for pictures.</summary>
    string FileOf(string name)
    {
        string file = Path.HasExtension(name) || Path.GetFileName(name) != name ? name : Path.Combine(folder, name + ".png");
        if (Path.GetDirectoryName(file) is { Length: > 0 } above) Directory.CreateDirectory(above);
        return file;
    }
}
